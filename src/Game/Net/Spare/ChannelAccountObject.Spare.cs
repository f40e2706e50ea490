/*
 * Supplies the default logout, which reports success at once, and a guest login that only starts
 * the timer for timeout.
 */
namespace Game.Net;

partial class ChannelAccountObject
{
    private const float Patience = 30;

    public virtual void logout() => logoutSuccessEvent?.Invoke();

    public virtual void guestLogin() => UITimers.Add(Patience, 1, timeout);

    protected void accountAlreadyBind()
    {
        Over(ChannelAccountStatus.LoginFailed);
        alreadyBindEvent?.Invoke();
    }
}
