using Game.Core;

namespace Game.Battle.Foes;

/// <summary>A kind of foe.</summary>
// TODO: foes - configuration
public partial class FoeConfig : NSConfigObject
{
    public FoeBasicConfig basic { get; protected set; } = new();


    /// <summary>Nothing moves it.</summary>
    public bool isStatic { get; protected set; }
