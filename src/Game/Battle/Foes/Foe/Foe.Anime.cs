/*
 * Turns a foe's situation into an animation in two steps. The name properties give a key such as
 * "walk", which a play method hands to playAnime, and getAnimeString translates a key into the
 * skeleton's own name, through the configuration of the current stage. Attack names come from the
 * attack's configuration or else from the rotation in reloadAtkAniName. startAnime has to run
 * before checkSaAnimeByKey or the "walkhurt" reaction can find anything, because it reads the
 * skeleton and creates the cache that stopAnime empties.
 */
using System.Globalization;

namespace Game.Battle;

/// <summary>
/// The animations of a foe's skeleton, by situation. The play methods return the animation's length in seconds, which states use
/// as their duration. Configuration can name other animations for each situation, and subclasses override the names.
/// </summary>
public partial class Foe
{
    /// <summary>
    /// Upper limit in seconds for the length reported when "hold" stands in for a floating step.
    /// </summary>
    private const float LongestFloatStep = 0.5f;

    /// <summary>Characters whose skeletons have the animations for floating in the air.</summary>
    private static readonly HashSet<int> HitFloatCharacters = [FoeCharacter.Normal, FoeCharacter.Archer, FoeCharacter.Fat, FoeCharacter.Sword];

    /// <summary>
    /// Answers of checkSaAnimeByKey, the negative ones included. Null until startAnime; stopAnime
    /// only empties it.
    /// </summary>
    private Dictionary<string, bool>? _animes;

    /// <summary>A step animation is playing: walk, run or away.</summary>
    public bool isMoveAni { get; private set; }

    /// <summary>The skeleton has "walkhurt", a hit reaction that doesn't interrupt its steps.</summary>
    public bool hasMoveHurtAni { get; private set; }

    /// <summary>How many attack animations ("atk1", "atk2", ...) take turns.</summary>
    public int atkMax { get; set; }

    /// <summary>
    /// The number that the next reloadAtkAniName puts into the name, so after a call it is already
    /// one past the chosen animation.
    /// </summary>
    public int currentAtkIndex { get; set; }

    public int currentEnemyIndex { get; set; }

    public int enemyHiddenIndex { get; set; }

    public int randomIndex { get; set; }

    /// <summary>
    /// Used by attackAnime when the attack's configuration names no animation of its own.
    /// </summary>
    public string atkAniName { get; set; } = "";

    public string atkpreAniName { get; set; } = "";

    public virtual string prepareAnime => "prepare";
    public virtual string holdAnime => "hold";
    public virtual string dullAnime => "dull";
    public virtual string walkAnime => "walk";
    public virtual string awayAnime => "away";
    /// <summary>
    /// A step wins over lying on the ground: "hitflyhurt" is considered only when no step animation
    /// plays or the skeleton lacks "walkhurt".
    /// </summary>
    public virtual string hurtAnime => hasMoveHurtAni && isMoveAni ? "walkhurt" : isDaodi ? "hitflyhurt" : "hurt";
    public virtual string runAnime => "run";
    public virtual string stunAnime => "stun";
    public virtual string lockAnime => "lock";
    public virtual string rageAnime => "rage";
    public virtual string hitbackAnime => "hitBack";
    public virtual string hitflyAnime => "hitFly";
    public virtual string hitflyOverAnime => "hitFlyOver";
    public virtual string hitfloatPrepareAnime => "hitFloatPrepare";
    public virtual string hitfloatAnime => "hitFloat";
    public virtual string hitfloatFallAnime => "hitFloatDown";
    public virtual string hitfloatOverAnime => "hitFloatOver";
    public virtual string deadAnime => "death";
    public virtual string transformAnime => "transform";
    public virtual string retransformAnime => "retransform";
    public virtual string backAnime => "back";
    public virtual string dashAnime => "dash";
    public virtual string leaveAnime => "jump1";
    public virtual string suicideAnime => "";
    public virtual string jump1Anime => "jump1";
    public virtual string jump2Anime => "jump2";
    public virtual string disappearAnime => "disappear";
    public virtual string appearAnime => "appear";
    public virtual string roll1Anime => "roll1";
    public virtual string roll2Anime => "roll2";

    /// <summary>
    /// Decided by the configured character, not by asking the skeleton, so a new character that can
    /// float must be added to the set.
    /// </summary>
    public bool hasHitFloatAnime => HitFloatCharacters.Contains(ins.foeConfig.basic.character);

    public override string hurtAnimeName => getAnimeString(hurtAnime);

    /// <summary>
    /// A missing configuration and an empty name both fall back to atkAniName.
    /// </summary>
    public virtual string attackAnime(FoeAttackConfig? config) => config?.atkName is { Length: > 0 } name ? name : atkAniName;

    public virtual string attackPrepareAnime(FoeAttackConfig? config) => config?.prepareName is { Length: > 0 } name ? name : atkpreAniName;

    public float playPrepareAnime() => playAnime(prepareAnime, false);
    public virtual float playHoldAnime(bool loop = true) => playAnime(holdAnime, loop);
    public virtual float playDullAnime(bool loop = true) => playAnime(dullAnime, loop);
    public float playWalkAnime() => playAnime(walkAnime, true);
    public float playAwayAnime() => playAnime(awayAnime, true);
    public float playRunAnime() => playAnime(runAnime, true);
    public float playHurtAnime() => playAnime(hurtAnime, false);
    public float playAttackPrepareAnime(FoeAttackConfig? config) => playAnime(attackPrepareAnime(config), false);
    public float playAttackAnime(FoeAttackConfig? config, bool loop = false) => playAnime(attackAnime(config), loop);
    public float playStunAnime() => playAnime(stunAnime, true);
    public float playLockAnime() => playAnime(lockAnime, true);
    public float playRageAnime() => playAnime(rageAnime, false);
    public float playHitbackAnime() => playAnime(hitbackAnime, false);
    public float playHitflyAnime() => playAnime(hitflyAnime, false);
    public float playHitflyOverAnime() => playAnime(hitflyOverAnime, false);
    public float playHitfloatPrepareAnime() => PlayFloatStep(hitfloatPrepareAnime);
    /// <summary>
    /// Unlike the other floating steps, the substitute "hold" reports its full length here.
    /// </summary>
    public float playHitfloatAnime() => playAnime(hasHitFloatAnime ? hitfloatAnime : holdAnime, false);
    public float playHitfloatFallAnime() => PlayFloatStep(hitfloatFallAnime);
    public float playHitfloatOverAnime() => PlayFloatStep(hitfloatOverAnime);
    public float playTransformAnime() => playAnime(transformAnime, false);
    public float playRetransformAnime() => playAnime(retransformAnime, false);
    public float playBackAnime() => playAnime(backAnime, false);
    public float playDashAnime() => playAnime(dashAnime, false);
    public float playLeaveAnime() => playAnime(leaveAnime, false);
    public float playJump1Anime() => playAnime(jump1Anime, false);
    public float playJump2Anime() => playAnime(jump2Anime, false);
    public float playDisappearAnime() => playAnime(disappearAnime, false);
    public float playAppearAnime(bool loop = false) => playAnime(appearAnime, loop);
    public float playRoll1Anime() => playAnime(roll1Anime, false);
    public float playRoll2Anime() => playAnime(roll2Anime, false);

    public float playDeathAnime()
    {
        foe_deathEvent();
        return playAnime(deadAnime, false);
    }

    public override float playAnime(string anime, bool loop)
    {
        // Compares the key before configuration renames it, so a renamed walk still counts as a
        // step. Any other key clears the flag, "walkhurt" too, and so does a subclass's own key
        // for walking.
        isMoveAni = anime is "walk" or "run" or "away";
        return base.playAnime(anime, loop);
    }

    /// <summary>The skeleton's own name for an animation, in the foe's current stage.</summary>
    public override string getAnimeString(string key)
    {
        var named = getAnimeObject(key, ins.stage);
        // An empty key, such as the default suicideAnime, stays empty and never reaches the base
        // lookup.
        if (named == null)
            return string.IsNullOrEmpty(key) ? "" : base.getAnimeString(key);
        // Only a name marked Face goes through the base lookup; any other is taken literally.
        return named.Face ? base.getAnimeString(named.Name) : named.Name;
    }

    /// <summary>
    /// The animation that configuration names for a stage. Without an entry, stage 1 counts, unless that entry is marked
    /// <c>Self</c>.
    /// </summary>
    public UnitAnimeObject? getAnimeObject(string? key, int stage)
    {
        // Comparing with true also covers a configuration without an animation table, so stages is
        // set after this check.
        if (string.IsNullOrEmpty(key) || ins.foeConfig.basic.anime?.Anime.TryGetValue(key, out var stages) != true)
            return null;
        // With entries for stages 1 and 3, stage 2 gets that of stage 1, or null if that one is
        // marked Self. Stage 1 itself gets its entry either way.
        if (stages!.Stage.TryGetValue(stage, out var named))
            return named;
        return stages.Stage.TryGetValue(1, out var first) && !first.Self ? first : null;
    }

    public bool checkSaAnimeByKey(string key)
    {
        if (_animes == null)
            return false;
        // The key is asked as it stands, without getAnimeString. Without a skeleton the answer is
        // false, and it is kept like any other.
        if (!_animes.TryGetValue(key, out var has))
            _animes[key] = has = sa?.hasAnimation(key) == true;
        return has;
    }

    public override void startAnime()
    {
        base.startAnime();
        isMoveAni = false;
        _animes = [];
        // Read once here, so hurtAnime needn't ask the skeleton at each hit.
        hasMoveHurtAni = sa?.hasAnimation("walkhurt") == true;
    }

    public override void stopAnime()
    {
        _animes?.Clear();
        isMoveAni = false;
        base.stopAnime();
    }

    /// <summary>Chooses the next of the attack animations, which take turns.</summary>
    public virtual void reloadAtkAniName()
    {
        // With atkMax 2 and a start at 1 the numbers run 1, 2, 1, 2: the index reaches 3 after the
        // second call and is set back here.
        if (currentAtkIndex > atkMax)
            currentAtkIndex = 1;
        // A spine type "x" gives "x_atk1", none gives "atk1".
        var prefix = ins.foeConfig.spine.type is { Length: > 0 } type ? type + "_atk" : "atk";
        atkAniName = prefix + currentAtkIndex.ToString(CultureInfo.InvariantCulture);
        currentAtkIndex++;
    }

    public void foe_deathEvent()
    {
        // Plays on the gold's own skeleton, and does nothing if there is none.
        if (ins.foeConfig.death.dropGoldAnime)
            goldSa?.runHideActionByAnimationAsINode("dead", show: true);
    }

    /// <summary>
    /// The limit shortens only the returned time, not the animation: a "hold" of 1.2 seconds
    /// returns 0.5, one of 0.3 returns 0.3. Characters that can float return the full length of
    /// their own animation.
    /// </summary>
    private float PlayFloatStep(string anime) =>
        hasHitFloatAnime ? playAnime(anime, false) : Math.Min(playAnime(holdAnime, false), LongestFloatStep);
}
