namespace Game.State;

/// <summary>Changes and saves the player's settings.</summary>
partial class EducationData
{
    /// <summary>Raised when the player has changed the speed of battles.</summary>
    public event Action? setSpeedupAction;

    public SettingData settingData => SettingDataHandler.Instance.dataRoot;

    public void setSpeedupSetting(bool value)
    {
        if (!settingData.setSpeedup(value))
            return;

        saveSettingData();
        setSpeedupAction?.Invoke();
    }

    public void setAutoPauseSetting(bool value) => SaveIf(settingData.setAutoPause(value));

    public void setPowerSavingSetting(bool value) => SaveIf(settingData.setPowerSaving(value));

    public void setAutoToggleWeaponSetting(bool value) => SaveIf(settingData.setAutoToggleWeapon(value));

    public void setAutoAttackBossSetting(bool value) => SaveIf(settingData.setAutoAttackBoss(value));

    public void setAITypeSetting(int type) => SaveIf(settingData.setAIType(type));

    /// <summary>Remembers that the player has read the warning about reckless auto-attack.</summary>
    public void viewAIType() => SaveIf(settingData.viewAIType());

    public void saveSettingData() => addCacheData("setting");

    private void SaveIf(bool changed)
    {
        if (changed)
            saveSettingData();
    }
}
