using Messages;

namespace Game.Modes;

/// <summary>A mystery trial that a member of the player's clan has found. It is not saved.</summary>
/// <param name="config">Null if this version has no such mystery.</param>
public sealed class ClanMemMysteryData(string userId, MysteryConfig? config)
{
    public string userId { get; } = userId;

    public MysteryConfig? config { get; } = config;

    public string module { get; private set; } = "";

    public bool isOpen { get; private set; }

    public int beginTime { get; private set; }

    public int endTime { get; private set; }

    public string weaponType { get; private set; } = "";

    public int equipment { get; private set; }

    /// <summary>The player's own progress for that equipment.</summary>
    public MysteryChapterData? chapter { get; internal set; }

    public void reloadByClanMemMysteryTrialModel(ClanMemMysteryTrialModel model)
    {
        (module, weaponType, equipment) = (model.Module, model.WeaponType, model.Equipment);
        (beginTime, endTime) = (model.BeginTime, model.EndTime);
        isOpen = NTPManager.Instance.time < endTime;
    }
}
