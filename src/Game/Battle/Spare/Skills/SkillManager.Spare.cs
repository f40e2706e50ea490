/*
 * Passes battle events on to the skills' hooks of the same names. Most go through TellAll with a
 * static lambda, which takes its data as an argument instead of capturing it; a 0 fills that place
 * when there is none.
 */
namespace Game.Battle;

partial class SkillManager
{
    public void removeSkillsExceptTags(IReadOnlySet<string> tags) =>
        RemoveWhere(static (skill, tags) => !tags.Contains(skill.tag), tags);

    public void onClick() => TellAll(static (skill, _) => skill.onClick(), 0, all: false);

    public void updatePosition() => TellAll(static (skill, _) => skill.updatePosition(), 0);

    public void beginContactWithRoom(Contact2D contact) =>
        TellAll(static (skill, contact) => skill.beginContactWithRoom(contact), contact);

    public void beginContactWithFoe(Contact2D contact) =>
        TellAll(static (skill, contact) => skill.beginContactWithFoe(contact), contact);

    public void beginContactWithHero(Contact2D contact) =>
        TellAll(static (skill, contact) => skill.beginContactWithHero(contact), contact);

    public void interactUnit(Unit other) => TellAll(static (skill, other) => skill.interactUnit(other), other);

    public void startHitFloat(Foe foe) => TellAll(static (skill, foe) => skill.startHitFloat(foe), foe);

    /// <summary>
    /// A lambda can't capture a ref parameter, so this has its own loop. Each skill sees what
    /// earlier ones wrote into the result.
    /// </summary>
    public void tryEnterHitFly(ref TryEnterHitFlyResult result)
    {
        foreach (var skill in skills.ToArray)
        {
            try
            {
                // Checked at each skill's turn, as an earlier one may have stopped it.
                if (skill.Running)
                    skill.tryEnterHitFly(ref result);
            }
            catch (Exception error)
            {
                // Only the failing skill is ended; the rest still get their turn, and what it
                // already wrote into the result stays.
                EndBroken(skill, error);
            }
        }
    }
}
