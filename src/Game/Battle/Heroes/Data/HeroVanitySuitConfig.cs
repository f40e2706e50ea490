namespace Game.Battle;

/// <summary>What the hero wears for its looks, with one kind of weapon.</summary>
public sealed class HeroVanitySuitConfig : NSConfigObject
{
    public int weaponType => id;

    public SkinConfig? initSkin { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        initSkin = SkinDataHandler.Instance.configRoot?.getConfig(parameters.intValue("initSkin"));
    }
}
