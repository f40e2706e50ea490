/*
 * Supplies only the clan's module name and handling type; the generic base does the rest.
 */
namespace Game.Social;

/// <summary>The player's clan.</summary>
public sealed class ClanDataHandler : SimpleDataHandler<ClanConfig, ClanData, ClanDataHandler>
{
    public override string module => "clan";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
