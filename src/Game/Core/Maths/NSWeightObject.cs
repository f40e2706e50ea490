namespace Game.Core;

/// <summary>A configuration entry for weighted random choices.</summary>
public partial class NSWeightObject : NSConfigObject, IWeightObject
{
    [Read] public int weight { get; protected set; }
}
