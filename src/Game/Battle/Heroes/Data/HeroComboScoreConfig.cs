/*
 * Whole-number score values that HeroComboConfig carries as its score; two are read under the
 * shorter keys base and extra.
 */
namespace Game.Battle;

public sealed partial class HeroComboScoreConfig : NSConfigObject
{
    [Read("base")] public int baseValue { get; private set; }

    [Read("extra")] public int extraValue { get; private set; }

    [Read] public int count { get; private set; }
}
