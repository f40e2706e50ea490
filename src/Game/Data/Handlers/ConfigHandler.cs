using Google.Protobuf;

namespace Game.Data;

/// <summary>
/// Manages a module that has configuration but no player data. There is one handler of each class, created on first use.
/// </summary>
public abstract class ConfigHandler<T> : IConfigHandler where T : ConfigHandler<T>, new()
{
    private static PerRun<T> instance;

    /// <summary>The configuration file's name; null for a module without one.</summary>
    protected string? _configRelativeURL;

    /// <summary>Whether the file is a message instead of JSON.</summary>
    protected bool isProtobuf;

    /// <summary>The configuration file's content while it is being read: that of the last readable file. Null otherwise.</summary>
    protected Dictionary<string, object?>? _config;

    /// <summary>The file from which <see cref="_config"/> can be read again. It takes a tenth of the memory.</summary>
    private TextAsset? lastFile;

    public static T Instance
    {
        get
        {
            ReadingThread.CheckCaller(typeof(T));
            if (instance.Value is { } known)
                return known;

            var made = instance.Value = new T(); // known before OnInit, which may load data that asks for it
            made.OnInit();
            return made;
        }
    }

    public bool loadAsync { get; set; } = true;

    public bool configLoaded { get; set; }

    public virtual string? configRelativeURL1 => _configRelativeURL;

    public virtual string? configRelativeURL2 => null;

    /// <summary>Whether the configuration is missing or only partly read.</summary>
    private protected bool ConfigFailed { get; private set; }

    public virtual void LoadConfig()
    {
        Log.Info("init " + GetType().Name);
        StartLoading();
        LoadConfig(_configRelativeURL);
    }

    /// <summary>For tests and previews with a configuration of their own.</summary>
    internal void ReadConfig(byte[] file) => OnLoadConfig(new TextAsset(_configRelativeURL ?? "", file));

    public virtual void ChangeLanguage() { }

    public virtual void RemoveDelegate() { }

    /// <summary>Sets the names of the module's files and tables.</summary>
    protected abstract void OnInit();

    /// <param name="textAsset">Null if the module has no file, or it is missing.</param>
    protected virtual void OnLoadConfig(TextAsset? textAsset)
    {
        configLoaded = true;
        ReadFile(textAsset, configRelativeURL1);
    }

    /// <summary>If the file can't be read, the module keeps its previous configuration.</summary>
    private protected void ReadFile(TextAsset? textAsset, string? fileName)
    {
        if (isProtobuf)
            return;

        if (textAsset != null && ReadJson(GetConfigText(textAsset, fileName)) is { } config)
            (_config, lastFile) = (config, new TextAsset(textAsset.Name, textAsset.Bytes)); // a copy that doesn't keep the decoded text in memory
        else if (lastFile != null)
            _config ??= JsonParse.DeserializeObject(GetConfigText(lastFile, fileName));
    }

    protected void LoadConfig(string? configRelativeURL) => Load(configRelativeURL, OnLoadConfig);

    protected byte[]? GetConfigBytes(TextAsset? textAsset) => GetConfigBytes(textAsset, configRelativeURL1);

    protected byte[]? GetConfigBytes(TextAsset? textAsset, string? fileName) => AssetCrypto.PrepareConfigBytes(textAsset, fileName);

    protected string? GetConfigText(TextAsset? textAsset) => GetConfigText(textAsset, configRelativeURL1);

    protected string? GetConfigText(TextAsset? textAsset, string? fileName) => AssetCrypto.PrepareConfigText(textAsset, fileName);

    protected A? ParseProtobufConfig<A>(TextAsset? textAsset) where A : class, IMessage, new() =>
        ProtobufConfigUtil.ParseFrom<A>(GetConfigBytes(textAsset));

    protected A? ParseProtobufConfig<A>(TextAsset? textAsset, string? fileName) where A : class, IMessage, new() =>
        ProtobufConfigUtil.ParseFrom<A>(GetConfigBytes(textAsset, fileName));

    /// <summary>Null, with an error in the log, if the text is no JSON object.</summary>
    private Dictionary<string, object?>? ReadJson(string? text)
    {
        var json = JsonParse.DeserializeObject(text);
        if (json == null)
        {
            ConfigFailed = true;
            Log.Error($"{_configRelativeURL} is no JSON object");
        }

        return json;
    }

    private protected void StartLoading() => configLoaded = ConfigFailed = false;

    /// <summary>
    /// Reads a file, now or in a later frame; without a file the reader gets null. An exception in one module must not
    /// stop the others from loading: it is logged with its place.
    /// </summary>
    private protected void Load(string? url, Action<TextAsset?> read, bool optional = false, Action? then = null)
    {
        if (url == null)
            Read(null);
        else if (loadAsync)
            FileUtils.Instance.LoadFromFileAsync<TextAsset>(url, Read);
        else
            Read(FileUtils.Instance.LoadFromFile<TextAsset>(url));

        void Read(TextAsset? asset)
        {
            ConfigFailed |= asset == null && url != null && !optional;
            try
            {
                read(asset);
            }
            catch (Exception error) when (BadValue.Caused(error) || error is InvalidProtocolBufferException)
            {
                ConfigFailed = true;
                BadValue.Report(Path.GetFileNameWithoutExtension(url) ?? GetType().Name, error);
            }

            _config = null;
            then?.Invoke();
        }
    }
}
