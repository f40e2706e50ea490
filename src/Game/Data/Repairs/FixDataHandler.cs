/*
 * Ties the repair configuration to the saved repair records as the module "fix", the name that
 * EducationData.saveFix also uses.
 */
namespace Game.Data;

/// <summary>Repairs of saved games.</summary>
public sealed class FixDataHandler : SimpleDataHandler<FixConfigRoot, FixDataRoot, FixDataHandler>
{
    public override string module => "fix";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class FixConfigRoot : SimpleConfigRoot<FixConfig>;
