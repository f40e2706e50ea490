namespace Game.State;

/// <summary>Changes and saves the player's settings.</summary>
partial class EducationData
{
    /// <summary>Raised when the player has changed the speed of battles.</summary>
    public event Action? setSpeedupAction;

    public SettingData settingData => SettingDataHandler.Instance.dataRoot;

    public void setSpeedupSetting(bool value)
    {
        if (SaveIf(settingData.setSpeedup(value), saveSettingData))
            setSpeedupAction?.Invoke();
    }

    public void setAutoPauseSetting(bool value) => SaveIf(settingData.setAutoPause(value), saveSettingData);

    public void setPowerSavingSetting(bool value) => SaveIf(settingData.setPowerSaving(value), saveSettingData);

    public void setAutoToggleWeaponSetting(bool value) => SaveIf(settingData.setAutoToggleWeapon(value), saveSettingData);

    public void setAutoAttackBossSetting(bool value) => SaveIf(settingData.setAutoAttackBoss(value), saveSettingData);

    public void setAITypeSetting(int type) => SaveIf(settingData.setAIType(type), saveSettingData);

    /// <summary>Remembers that the player has read the warning about reckless auto-attack.</summary>
    public void viewAIType() => SaveIf(settingData.viewAIType(), saveSettingData);

    public void saveSettingData() => addCacheData("setting");
}
