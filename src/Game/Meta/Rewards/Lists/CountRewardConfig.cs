namespace Game.Meta;

/// <summary>A reward for reaching a number, such as a total of points.</summary>
public abstract partial class CountRewardConfig : NSConfigObject
{
    [Read] public int count { get; private set; }

    [Read] public SimpleRewardListConfig reward { get; private set; } = [];
}
