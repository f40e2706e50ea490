namespace Game.Battle;

/// <summary>The data of bullets that show the weapon from which they come.</summary>
public sealed class UnitEffectDataHandler : DataHandler<UnitEffectDataHandler>
{
    public UnitEffectConfigRoot configRoot { get; private set; } = new();

    /// <param name="name">The name of the bullet's figure.</param>
    public SpineConfig? getEffectConfig(string name, string key) => configRoot.Config.objectValue(name, null);

    protected override void OnInit()
    {
        _configRelativeURL = "unitEffect.bytes";
        isProtobuf = true;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot = ParseProtobufConfig<UnitEffectConfigRoot>(textAsset) ?? new UnitEffectConfigRoot();
    }
}
