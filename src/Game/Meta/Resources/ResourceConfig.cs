namespace Game.Meta;

public sealed class ResourceConfig : NSConfigObject
{
    /// <summary>The amount that a new player has.</summary>
    public double count { get; private set; }

    /// <summary>The highest amount that a player can have; 0 for no limit.</summary>
    public double limit { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public string url => objectConfig?.Url ?? "";

    public string name => Resource.getResourceName(id);

    public string? key => objectConfig?.Key;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.doubleValue("count");
        limit = parameters.doubleValue("limit");
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id);
        if (objectConfig == null)
            Log.Error($"the table of objects has no resource {id}");
    }
}
