namespace Game.State;

/// <summary>Sends friend requests for the invitation links that the player has followed, at most one a second.</summary>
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
            // The server reads a new player's name from his saved game, and the inviter should see it.
            UploadNow(_ => HttpUtils.Instance?.friendAddRequest.request(inviter, link.type, link.deeplink));
        }

        waiting.RemoveAt(0);
    }
}
