namespace Game.Core;

/// <summary>A configuration entry with an amount and a weight.</summary>
public partial class NSCountConfig : NSWeightObject
{
    [Read] public int count { get; private set; }
}
