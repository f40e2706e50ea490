namespace Game.Meta;

/// <summary>An amount of the object with this id.</summary>
public sealed class ObjectIdCount : NSConfigObject
{
    public double count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => count = parameters.doubleValue("count");
}
