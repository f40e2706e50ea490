namespace Game.Social;

partial record FriendMsgCellObject
{
    public const int TypeApplyMsg = 2;
}
