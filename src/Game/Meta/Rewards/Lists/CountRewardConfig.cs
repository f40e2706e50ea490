namespace Game.Meta;

/// <summary>A reward for reaching a number, such as a total of points.</summary>
public abstract class CountRewardConfig : NSConfigObject
{
    public int count { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (count, reward) = (parameters.intValue("count"), parameters.objectValue<SimpleRewardListConfig>("reward"));
    }
}
