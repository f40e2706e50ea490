namespace Game.Meta;

/// <summary>The list of tasks whose "go" button was pressed: the same task type may lead to different places.</summary>
public static class TaskGuideType
{
    public const int None = 0;
    public const int NT = 1;
    public const int ClanMemTaskWQ = 2;
    public const int ClanMemTaskZB = 3;
}
