/*
 * Gives skills shortcuts to their unit and a set of hooks that do nothing until a skill overrides
 * them. SkillManager passes clicks, contacts and hit events on to these hooks, so a skill needs to
 * override only those it reacts to.
 */
namespace Game.Battle;

partial class Skill
{
    public NotificationCenter noticeCenter => unit.noticeCenter;

    public CCNode battleNode => unit.battleNode;

    public virtual void resume() => paused = false;

    public virtual bool checkCanSuicide() => true;

    public virtual void onClick() { }

    public virtual void updatePosition() { }

    public virtual void beginContactWithRoom(Contact2D contact) { }

    public virtual void beginContactWithFoe(Contact2D contact) { }

    public virtual void beginContactWithHero(Contact2D contact) { }

    public virtual void interactUnit(Unit other) { }

    public virtual void startHitFloat(Foe foe) { }

    public virtual void tryEnterHitFly(ref TryEnterHitFlyResult result) { }

    public const int UnknownId = 1000000;
}
