namespace Game.Net;

/// <summary>Who the player is for the server.</summary>
public sealed class AccountDataHandler : SimpleDataHandler<AccountConfig, AccountData, AccountDataHandler>
{
    public override string module => "account";

    public override EncryptType encryptType => EncryptType.Common;
}
