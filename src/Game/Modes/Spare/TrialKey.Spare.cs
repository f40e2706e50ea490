/*
 * Holds the keys of four chip trials: sword, fist, stick and blade.
 */
namespace Game.Modes;

partial class TrialKey
{
    public const string SwordChipTrial = "swordChipTrial";
    public const string FistChipTrial = "fistChipTrial";
    public const string StickChipTrial = "stickChipTrial";
    public const string BladeChipTrial = "bladeChipTrial";
}
