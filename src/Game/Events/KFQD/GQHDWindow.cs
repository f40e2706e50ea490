namespace Game.Events;

/// <summary>The daily lots: their head over the board.</summary>
public sealed class GQHDWindow(KFQDData kfqdData) : EventWindow(kfqdData)
{
    private const string RulesText =
        "1.活动从{0}持续到{1}\n2.活动期间可以参与10天该活动（当天参与1次抽奖即为参与1天）\n3.每天可免费抽奖1次，观看广告可额外抽奖9次\n4.累计参与抽奖达到一定次数，可获得宝石等好礼\n5.活动持续时间结束后，活动入口关闭，请及时参与。当活动剩余时间<剩余可参与天数时，可观看广告直接增加参与次数以获得累计参与奖励";

    protected override string Rules => WithRun(RulesText);

    protected override EventPage? MakePage(string module) => GQHDUI.GQHDNode.CreateInstance();
}
