/*
 * Offers static calls for game statistics. Each wraps its arguments in a lambda and gives it to
 * Report, which supplies the object whose method of the same name is called. StatObject declares
 * these methods with empty bodies, so an event has an effect only where a subclass overrides it. A
 * new event needs a method in both classes.
 */
namespace Game.Sdk;

partial class StatManager
{
    public static void gt_levelup(int aflevel, int beflevel) => Report(it => it.gt_levelup(aflevel, beflevel));

    public static void gt_battle_equip(string? battletype, int mapchapter, int mapid, int battlepoint) =>
        Report(it => it.gt_battle_equip(battletype, mapchapter, mapid, battlepoint));

    /// <summary>
    /// Six of the numbers are plain ints, so two swapped arguments still compile; keep the order
    /// equal in the signature, the lambda and StatObject.
    /// </summary>
    public static void gt_battle_map(
        string? battletype, int mapchapter, int mapid, int battleresult, int passed, int life, string? roleid,
        int battlepoint, int costtime) =>
        Report(it => it.gt_battle_map(battletype, mapchapter, mapid, battleresult, passed, life, roleid, battlepoint,
            costtime));

    public static void gt_battle_choose(
        string? battletype, int mapchapter, int mapid, int battlepoint, int finalchoose, int chooseid1, int chooseid2,
        int chooseid3) =>
        Report(it => it.gt_battle_choose(battletype, mapchapter, mapid, battlepoint, finalchoose, chooseid1, chooseid2,
            chooseid3));

    /// <summary>
    /// The direction and the amount are passed on as given; neither is derived from the other.
    /// </summary>
    public static void gt_moneyflow(
        int moneytype, string? moneyname, int addorreduce, int mchange, int moneyleft, string? reason) =>
        Report(it => it.gt_moneyflow(moneytype, moneyname, addorreduce, mchange, moneyleft, reason));

    /// <summary>
    /// Battle points are floats here but ints in the battle events. An int converts silently and is
    /// exact only up to 16,777,216; 16,777,217 becomes 16,777,216.
    /// </summary>
    public static void gt_skill_levelup(
        string? skilltype, int skillid, string? skillname, int bef, int af, float befbattlepoint, float afbattlepoint,
        string? reason) =>
        Report(it => it.gt_skill_levelup(skilltype, skillid, skillname, bef, af, befbattlepoint, afbattlepoint, reason));

    public static void gt_task(string? tasktype, string? taskid, string? taskname, string? taskdesc, int taskresult) =>
        Report(it => it.gt_task(tasktype, taskid, taskname, taskdesc, taskresult));

    public static void gt_search(int curStage, int maxStageOfCurRun) => Report(it => it.gt_search(curStage, maxStageOfCurRun));
}
