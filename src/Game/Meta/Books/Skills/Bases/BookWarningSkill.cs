namespace Game.Battle;

/// <summary>The effect is on while the hero stands in a warning area: ground that a foe is about to attack.</summary>
public abstract class BookWarningSkill(string? aura = null) : BookConditionSkill(aura)
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningPropertySkill(string held, string? aura = null, BookValue? value = null)
    : BookConditionPropertySkill(held, aura, value)
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningSDLSkill(BookCue cue) : BookSDLSkill(cue)
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningLJSkill(BookCue cue, bool byChance = false) : BookLJSkill(cue, null, byChance)
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningSkillByMore : BookSkillByMore
{
    protected override bool? Condition => InWarningArea;
}

public abstract class BookWarningTLZSkill(BookCue cue) : BookTLZSkill(cue)
{
    protected override bool? Condition => InWarningArea;
}
