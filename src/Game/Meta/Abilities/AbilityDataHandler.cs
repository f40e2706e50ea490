/*
 * Ties the ability configuration and the player's ability progress to the shared handler base as
 * module "ability".
 */
namespace Game.Meta;

/// <summary>Loads and holds the abilities.</summary>
public sealed class AbilityDataHandler : SimpleDataHandler<AbilityConfigRoot, AbilityDataRoot, AbilityDataHandler>
{
    public override string module => "ability";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
