namespace Game.Meta;

/// <summary>An amount of the object with this id.</summary>
public sealed partial class ObjectIdCount : NSConfigObject
{
    [Read] public double count { get; private set; }
}
