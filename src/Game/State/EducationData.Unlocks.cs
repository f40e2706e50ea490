using Game.Meta.Unlocks;

namespace Game.State;

/// <summary>Which parts of the game are open.</summary>
// TODO: unlocks
public partial class EducationData
{
    public UnlockSystemDataRoot unlockSystemDataRoot { get; } = new();
}
