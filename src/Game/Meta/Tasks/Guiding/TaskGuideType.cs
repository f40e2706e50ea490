namespace Game.Meta;

/// <summary>Which list of tasks sends the player somewhere; some lead to another place for the same task type.</summary>
public static class TaskGuideType
{
    public const int None = 0;
    public const int NT = 1;
    public const int ClanMemTaskWQ = 2;
    public const int ClanMemTaskZB = 3;
}
