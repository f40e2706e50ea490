namespace Game.Social;

partial class TimMsgObj
{
    public const int MsgIdSuitUse = 4;
}
