namespace Game.Meta;

/// <summary>The object table: everything that the player can own or that screens can show.</summary>
public sealed partial class ObjectDataHandler : SimpleProtoBufConfigHandler<ObjectConfigRoot, ObjectDataHandler>
{
    private readonly Dictionary<string, ObjectConfig> objectMap = [];
    private readonly Dictionary<(string Type, int Id), ObjectConfig> typeIdMap = [];

    public override string module => "object";

    public ObjectConfig? GetObjectConfig(string key)
    {
        if (objectMap.TryGetValue(key, out var config))
            return config;

        if (key == "")
            Log.Error("GetObjectConfig is null ");
        Log.Error("Can't GetObjectConfig key " + key);
        return null;
    }

    public ObjectConfig? GetObjectConfig(string type, int fid) => typeIdMap.GetValueOrDefault((type, fid));

    protected override void OnProtobufConfigReloaded(ObjectConfigRoot config)
    {
        objectMap.Clear();
        typeIdMap.Clear();
        foreach (var row in config.Config)
            objectMap[row.Key] = typeIdMap[(row.Type, row.Fid)] = row;
    }
}
