namespace Game.Data;

/// <summary>The base of modules without player data whose configuration is a message file and a JSON file that adds to it.</summary>
public abstract class SimpleProtoBufWithJsonConfigHandler<A, C> : SimpleConfigHandler<A, C>
    where A : NSObject, new()
    where C : SimpleProtoBufWithJsonConfigHandler<A, C>, new()
{
    public override string? configRelativeURL1 => module + "Bytes.bytes";

    public override string? configRelativeURL2 => module + ".json";

    public override void LoadConfig()
    {
        Log.Info($"init {GetType().Name}configRelativeURL:{_configRelativeURL}");
        StartLoading();
        LoadConfig(configRelativeURL1, configRelativeURL2);
    }

    protected void LoadConfig(string? byteUrl, string? jsonUrl) => LoadBytesConfig(byteUrl, () => LoadJsonConfig(jsonUrl));

    protected void LoadBytesConfig(string? byteUrl, Action? callBack) => Load(byteUrl, OnLoadBytesConfig, then: callBack);

    protected void LoadJsonConfig(string? jsonUrl) => Load(jsonUrl, OnLoadJsonConfig, optional: true);

    /// <summary>Creates the root from the message.</summary>
    protected abstract void OnLoadBytesConfig(TextAsset? textAsset);

    protected virtual void OnLoadJsonConfig(TextAsset? textAsset) => OnLoadConfig(textAsset);

    /// <summary>Reads the JSON file into the root that was created from the message.</summary>
    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        configLoaded = true;
        ReadFile(textAsset, configRelativeURL2);
        configRoot?.initialize(_config);
    }
}
