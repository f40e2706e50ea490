namespace Game.Battle;

/// <summary>The heroes and what they wear.</summary>
public sealed class HeroDataHandler : SimpleDataHandler<HeroConfigRoot, HeroDataRoot, HeroDataHandler>
{
    public override string module => "hero";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
