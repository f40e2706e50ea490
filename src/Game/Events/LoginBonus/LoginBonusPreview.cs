namespace Game.Events;

/// <summary>The login bonus on its first day, and bought on its third.</summary>
public sealed class LoginBonusPreview : EventPreview
{
    public LoginBonusPreview() : base(week: 1)
    {
        Open("the first day", () => new LoginBonusWindow());
        Step("bought on the third", () =>
        {
            Hub.loginBonusDataRoot!.addLoginDay();
            Hub.loginBonusDataRoot.addLoginDay();
            Hub.loginBonusDataRoot.Buy(orderId: 1);
        });
    }
}
