namespace Game.UI;

/// <summary>
/// Errors that the player is told of. The texts have the key "ServerErrorKey" followed by the number.
/// </summary>
public enum ServerErrorCode
{
    NO_ERROR = 0,
    MESSAGE_DECODE_FAIL = -1,
    OBJECT_NOT_ENOUGH = -2,
    REQUEST_OVERTIME = -3,
    REQUEST_CLEAN_ONRELOAD = 4,
    ERROR_APP_VERSION = -1001,
    SERVER_MAINTENANCE = -1002,
    SOCKET_TOKEN_WRONG = -1003,
    RESET_USER_SOCKET_CONNECTION = -1004,
    ILLEGAL_NAME = -1005,
    NULL_NAME = -1006,
    LONG_NAME = -1007,
    ILLEGAL_NAME_CHECK_MAX = -1008,
    GOLD_NOT_ENOUGH = 1201,
    GEM_NOT_ENOUGH = 1202,
    PLATE_IS_FULL = 1203,
    LACK_OF_WAITER = 1204,
    ADS_NOT_PLAY = 1205,
    TURNTABLE_COUNT_NOT_ENOUGH = 1206,
    GOLD_NOT_ENOUGH_TIPS_MENU = 1207,
}
