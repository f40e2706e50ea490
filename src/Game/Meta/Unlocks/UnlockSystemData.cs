using Game.State;

namespace Game.Meta.Unlocks;

/// <summary>A part of the game that opens when the player has come far enough.</summary>
// TODO: unlocks - everything is open
public class UnlockSystemData
{
    public event Action<UnlockSystemData>? unlockSystemAction;

    public bool isUnlock { get; private set; } = true;

    /// <summary>What the player has to do first.</summary>
    public string getLockDesc(EducationData educationData, bool containsName = true) => "";

    /// <summary>For tests.</summary>
    internal void Set(bool unlocked)
    {
        isUnlock = unlocked;
        if (unlocked)
            unlockSystemAction?.Invoke(this);
    }
}
