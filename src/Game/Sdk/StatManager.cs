namespace Game.Sdk;

/// <summary>Tells the makers of the game how it is played.</summary>
// TODO: statistics
public static class StatManager
{
    public static void gt_alivetime(string? userId, float seconds) { }

    public static void gt_pass_stage(int curStage, int maxStageOfCurRun) { }
}
