namespace Game.Events;

/// <summary>Sample players are part of the way up both bonuses.</summary>
public sealed class BonusSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.allOpenGetSuccAction += Climb; // nothing counts before the events' times are known

        void Climb()
        {
            hub.allOpenGetSuccAction -= Climb;
            hub.onEquipmentBonusTaskStat(TaskParameters.GetPs(new TaskParameters(player.Between(mid: 4, late: 8)), TaskType.SJZB));
            hub.addTrialBonusTicketConsumeCount(player.Between(mid: 4, late: 8));
        }
    }
}
