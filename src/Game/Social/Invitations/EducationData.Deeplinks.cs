namespace Game.State;

/// <summary>Sends friend requests to those whose invitation links the player has followed, at most one a second.</summary>
partial class EducationData
{
    private float currentDeeplinkDelay;

    private void updateDeeplink(float dt)
    {
        currentDeeplinkDelay += dt;
        if (currentDeeplinkDelay <= 1)
            return;

        currentDeeplinkDelay = 0;
        if (Global.Instance.friendAddObjs is not [var link, ..] waiting)
            return;

        if (link.userId is { } inviter && inviter != accountData?.userId)
        {
            // The server knows a newcomer's name only from his saved game, and the inviter shall see who asks.
            UploadNow(_ => HttpUtils.Instance?.friendAddRequest.request(inviter, link.type, link.deeplink));
        }

        waiting.RemoveAt(0);
    }
}
