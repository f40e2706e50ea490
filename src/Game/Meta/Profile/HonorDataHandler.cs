/*
 * Joins the honour configuration, its saved state and the module key "honor", under which
 * EducationData.saveHonor marks changes for saving.
 */
namespace Game.Meta;

/// <summary>Loads and holds the levels of honour.</summary>
public sealed class HonorDataHandler : SimpleDataHandler<HonorConfigRoot, HonorDataRoot, HonorDataHandler>
{
    public override string module => "honor";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class HonorConfigRoot : SimpleConfigRoot<HonorConfig>;

public sealed class HonorData : UnitSimpleData<HonorConfig>;
