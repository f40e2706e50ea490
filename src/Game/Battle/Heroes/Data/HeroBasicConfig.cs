namespace Game.Battle;

/// <summary>A hero's values without growth and equipment.</summary>
public sealed partial class HeroBasicConfig : NSConfigObject
{
    [Read] public double health { get; private set; }

    [Read] public double attack { get; private set; }

    /// <summary>The greatest distance at which the hero moves towards a foe when he strikes.</summary>
    [Read] public float attackRange { get; private set; }

    /// <summary>The id of the skin that he has without any equipment.</summary>
    [Read] public int skin { get; private set; }

    public SkinConfig? skinConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        skinConfig = SkinDataHandler.Instance.configRoot?.getConfig(skin);
}
