namespace Game.Data;

/// <summary>What the player prefers in battle.</summary>
// TODO: settings - the others, and saving them
public class SettingData : UnitSimpleData<SettingConfig>
{
    /// <summary>Battles run at double speed.</summary>
    public bool speedup { get; set; }

    /// <summary>The hero changes his weapon by himself.</summary>
    public bool autoToggleWeapon { get; set; }

    /// <summary>The battle stands while a window is open.</summary>
    public bool autoPause { get; set; } = true;

    public bool powerSaving { get; private set; }

    /// <summary>He goes for bosses first.</summary>
    public bool autoAttackBoss { get; set; }

    /// <summary>0: he keeps out of places where it is about to hurt. 1: he strikes all the same.</summary>
    public int aiType { get; set; }

    /// <summary>False when it was so already.</summary>
    public bool setAutoPause(bool value)
    {
        if (autoPause == value)
            return false;

        autoPause = value;
        return true;
    }

    public bool setPowerSaving(bool value)
    {
        if (powerSaving == value)
            return false;

        powerSaving = value;
        return true;
    }
}
