/*
 * Resolves the initSkin number of a record to its SkinConfig while loading; without a config root
 * it stays null.
 */
namespace Game.Battle;

/// <summary>A costume outfit for one weapon category.</summary>
public sealed class HeroVanitySuitConfig : NSConfigObject
{
    public int weaponType => id;

    public SkinConfig? initSkin { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        initSkin = SkinDataHandler.Instance.configRoot?.getConfig(parameters.intValue("initSkin"));
}
