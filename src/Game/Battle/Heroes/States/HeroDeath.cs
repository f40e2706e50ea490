/*
 * Plays the death once and reports its end once. DidEnter takes the waiting time from the
 * animation, and Update counts it down, then either tells the battle or deletes the hero,
 * depending on isNormal.
 */
namespace Game.Battle;

/// <summary>The hero dies.</summary>
public sealed class HeroDeath : HeroBaseState
{
    private static readonly HashSet<string> DidEnterRemoveTags = [Tag.Dot];

    private float left;
    private bool told;

    public override string stateType => nameof(HeroDeath);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        // Adds to the four changes of place from the base; HeroHold is not among them, so he can't
        // simply stand up again.
        validNextStates.Add(HeroAwake);
    }

    public override void DidEnter(State? previous)
    {
        hero.enterDeathAction?.Invoke();
        hero.hideUIByState = true;
        hero.textObject.clearText();
        hero.removeSkillsByTags(DidEnterRemoveTags);
        left = hero.playDeathAnime();
        told = false;
        // A shadow doesn't wait for its animation: the first Update already finishes it.
        if (hero.isShadow)
            left = 0;
        GameSoundManager.playSFX("HeroDie");
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        left -= dt;
        if (left > 0 || told)
            return;

        // The time left stays below zero from here on, so only this flag keeps the end from being
        // told at each update.
        told = true;
        if (hero.isNormal)
            battleObject.triggerHeroDeathOver();
        else
            hero.deleteDirty();
    }

    public override void WillExit(State? next, bool disposed) => hero.hideUIByState = false;
}
