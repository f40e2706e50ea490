/*
 * Declares the events that StatManager forwards, with empty bodies, so that a subclass overrides
 * only those it sends and ignores the rest. SSStatObject does so here for gt_search, which it
 * turns into an onEvent call with named values.
 */
namespace Game.Sdk;

partial class StatObject
{
    public virtual void gt_levelup(int aflevel, int beflevel) { }

    public virtual void gt_battle_equip(string? battletype, int mapchapter, int mapid, int battlepoint) { }

    public virtual void gt_battle_map(
        string? battletype, int mapchapter, int mapid, int battleresult, int passed, int life, string? roleid,
        int battlepoint, int costtime)
    { }

    public virtual void gt_battle_choose(
        string? battletype, int mapchapter, int mapid, int battlepoint, int finalchoose, int chooseid1, int chooseid2,
        int chooseid3)
    { }

    public virtual void gt_moneyflow(
        int moneytype, string? moneyname, int addorreduce, int mchange, int moneyleft, string? reason)
    { }

    public virtual void gt_skill_levelup(
        string? skilltype, int skillid, string? skillname, int bef, int af, float befbattlepoint, float afbattlepoint,
        string? reason)
    { }

    public virtual void gt_task(string? tasktype, string? taskid, string? taskname, string? taskdesc, int taskresult) { }

    public virtual void gt_search(int curStage, int maxStageOfCurRun) { }
}

partial class SSStatObject
{
    /// <summary>
    /// The two keys have no "af_" prefix, unlike CUR_STAGE and MAX_STAGE_OF_CURRUN in
    /// CustomInAppEvents; using those constants would change the names that are reported.
    /// </summary>
    public override void gt_search(int curStage, int maxStageOfCurRun) =>
        onEvent("af_search", ("cur_stage", curStage), ("max_stage_of_currun", maxStageOfCurRun));
}
