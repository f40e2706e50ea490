/*
 * Registers heroes under the module name hero, ties their config root to their data root and
 * selects PackToSvr handling; the rest is inherited from SimpleDataHandler.
 */
namespace Game.Battle;

/// <summary>The data of the heroes and their equipment.</summary>
public sealed class HeroDataHandler : SimpleDataHandler<HeroConfigRoot, HeroDataRoot, HeroDataHandler>
{
    public override string module => "hero";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class HeroConfigRoot : SimpleConfigRoot<HeroConfig>;

public sealed class HeroDataRoot : SimpleDataRoot<HeroConfig, HeroData, HeroConfigRoot>;
