/*
 * Supplies the module name and the encryption type for the handling of AccountConfig and
 * AccountData, which saves itself through the Instance of this class.
 */
namespace Game.Net;

/// <summary>Manages the player's account.</summary>
public sealed class AccountDataHandler : SimpleDataHandler<AccountConfig, AccountData, AccountDataHandler>
{
    public override string module => "account";

    public override EncryptType encryptType => EncryptType.Common;
}
