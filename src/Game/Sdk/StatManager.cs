namespace Game.Sdk;

/// <summary>Tells the makers of the game how it is played.</summary>
// TODO: statistics
public static class StatManager
{
    public static void gt_alivetime(string? userId, float seconds) { }

    public static void gt_game_init(int initid, string? initname, int initresult) { }

    public static void gt_set_userId(string? userId, string registerTime) { }

    public static void gt_game_login(int login, string? userId) { }

    public static void gt_game_register() { }

    public static void gt_pass_stage(int curStage, int maxStageOfCurRun) { }
}
