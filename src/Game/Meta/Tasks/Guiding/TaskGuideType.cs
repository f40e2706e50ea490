namespace Game.Meta;

/// <summary>The list of tasks whose "go" button was pressed: the same task type may lead to different places.</summary>
public enum TaskGuideType
{
    None = 0,
    NT = 1,
    ClanMemTaskWQ = 2,
    ClanMemTaskZB = 3,
}
