namespace Game.Meta;

partial class RewardChannelRequestObj
{
    /// <summary>Sends the next request in the next frame, or right after the running one.</summary>
    public void requestImmediate() => needRequestImmediate = true;
}
