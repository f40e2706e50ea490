/*
 * Ties the configuration, the saved data and the module name of the account age event together;
 * the hub reads its data root through Instance.
 */
namespace Game.Events;

/// <summary>Gems for the age of the player's account.</summary>
public sealed class YWHDDataHandler : SimpleDataHandler<YWHDConfigRoot, YWHDDataRoot, YWHDDataHandler>
{
    public override string module => EduModule.YWHD;

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class YWHDConfigRoot : SimpleConfigRoot<YWHDConfig>;

public sealed class YWHDDataRoot : SimpleDataRoot<YWHDConfig, YWHDData, YWHDConfigRoot>;
