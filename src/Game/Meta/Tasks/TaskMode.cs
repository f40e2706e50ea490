namespace Game.Meta;

public static class TaskMode
{
    public const int Daily = 0;
    public const int Week = 1;
}
