/*
 * Holds the defaults that SettingData falls back on when loading and compares with when saving.
 */
namespace Game.Meta;

/// <summary>The default settings.</summary>
public sealed partial class SettingConfig : NSConfigObject
{
    [Read] public bool autoPause { get; private set; }

    [Read] public bool powerSaving { get; private set; }

    [Read] public int aiType { get; private set; }

    [Read] public bool autoToggleWeapon { get; private set; }
}
