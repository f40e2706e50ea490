/*
 * Ties the chest event's config and data types to the shared handler and root classes;
 * EducationData reaches the loaded events through this handler's dataRoot.
 */
namespace Game.Events;

/// <summary>The event with the snowed-in chests.</summary>
public sealed class ChestHDDataHandler : SimpleDataHandler<ChestHDConfigRoot, ChestHDDataRoot, ChestHDDataHandler>
{
    public override string module => EduModule.ChestHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class ChestHDConfigRoot : SimpleConfigRoot<ChestHDConfig>;

public sealed class ChestHDDataRoot : SimpleDataRoot<ChestHDConfig, ChestHDData, ChestHDConfigRoot>;
