using Game.Data;

namespace Game.State;

/// <summary>What the player prefers.</summary>
// TODO: settings - the others
partial class EducationData
{
    /// <summary>He wants battles to run at another speed.</summary>
    public event Action? setSpeedupAction;

    public SettingData settingData => SettingDataHandler.Instance.dataRoot;

    public void setSpeedupSetting(bool value)
    {
        if (settingData.speedup == value)
            return;

        settingData.speedup = value;
        saveSettingData();
        setSpeedupAction?.Invoke();
    }

    public void setAutoPauseSetting(bool value)
    {
        if (settingData.setAutoPause(value))
            saveSettingData();
    }

    public void setPowerSavingSetting(bool value)
    {
        if (settingData.setPowerSaving(value))
            saveSettingData();
    }

    public void saveSettingData() => addCacheData("setting");
}
