using Game.Data;

namespace Game.State;

/// <summary>What the player prefers.</summary>
// TODO: settings - changing and saving them
public partial class EducationData
{
    /// <summary>He wants battles to run at another speed.</summary>
    public event Action? setSpeedupAction;

    public SettingData settingData { get; } = new();

    public void setSpeedupSetting(bool value)
    {
        if (settingData.speedup == value)
            return;

        settingData.speedup = value;
        setSpeedupAction?.Invoke();
    }
}
