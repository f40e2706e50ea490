namespace Game.Meta;

/// <summary>The default settings.</summary>
public sealed class SettingConfig : NSConfigObject
{
    public bool autoPause { get; private set; }

    public bool powerSaving { get; private set; }

    public int aiType { get; private set; }

    public bool autoToggleWeapon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        autoPause = parameters.boolValue("autoPause");
        powerSaving = parameters.boolValue("powerSaving");
        aiType = parameters.intValue("aiType");
        autoToggleWeapon = parameters.boolValue("autoToggleWeapon");
    }
}
