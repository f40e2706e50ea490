namespace Game.Social;

/// <summary>
/// Gives sample players an unread mail and a notice. Neither is a voucher, because the mailbox opens by itself for those.
/// </summary>
public sealed class MailSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub) => hub.mailGetSuccByRequest(
    [
        new() { Id = 2, Name = "迟到的赔礼", Desc = "上一封信走丢了。飞飞说不是它的错，是路太长。", Rewards = { ["iron"] = 30 } },
        new() { Id = 3, Name = "山路修好了", Desc = "驿站门前的山路已经修好，信件可望提早半天送到。", TabIndex = 2 },
    ]);
}
