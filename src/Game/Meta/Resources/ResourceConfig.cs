namespace Game.Meta;

public sealed partial class ResourceConfig : NSConfigObject
{
    /// <summary>The amount that a new player has.</summary>
    [Read] public double count { get; private set; }

    /// <summary>The highest amount that a player can have; 0 for no limit.</summary>
    [Read] public double limit { get; private set; }

    public ObjectConfig? objectConfig { get; private set; }

    public string url => objectConfig?.Url ?? "";

    public string name => Resource.getResourceName(id);

    public string? key => objectConfig?.Key;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        objectConfig = ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, id);
        if (objectConfig == null)
            Log.Error($"the table of objects has no resource {id}");
    }
}
